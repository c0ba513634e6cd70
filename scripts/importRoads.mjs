import path from 'node:path';

/** A feature, or another folder of `src`. */
const partOf = (file) => /[\\/]src[\\/](features[\\/][^\\/]+|[^\\/]+)/.exec(file)?.[1];

/** The linter's rules on imports go by "@/…": a relative import must not lead past them. */
const noRelativeExit = {
  create: (context) => {
    const check = ({ source }) => {
      if (!String(source?.value).startsWith('..')) return;
      const target = path.resolve(path.dirname(context.filename), source.value);
      if (partOf(target) === partOf(context.filename)) return;
      context.report({ node: source, message: 'Other parts of the app are imported by their name: "@/…"' });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};

export default { meta: { name: 'roads' }, rules: { 'no-relative-exit': noRelativeExit } };
