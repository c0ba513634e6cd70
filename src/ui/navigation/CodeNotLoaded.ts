/** A part of the app whose code did not arrive. */
export class CodeNotLoaded extends Error {
  override name = 'CodeNotLoaded';
}
