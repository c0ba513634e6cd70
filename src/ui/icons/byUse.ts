import type { Icon } from './icon';

/** Makes each drawing when it is first asked for: the app has many, its first page few. */
export const byUse = <Name extends string>(drawings: Record<Name, () => Icon>) => {
  const icons = {};
  for (const name of Object.keys(drawings) as Name[]) {
    let icon: Icon | undefined;
    Object.defineProperty(icons, name, { enumerable: true, get: () => (icon ??= drawings[name]()) });
  }
  return icons as Record<Name, Icon>;
};
