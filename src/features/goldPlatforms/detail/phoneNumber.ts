const whole = /^(0|\+98)\d{10}$/;
const code = /^(0|\+98)/;
/** Between two numbers: a word, or what begins behind an opening bracket, unless that holds the city of "+98 (21)". */
const border = /\p{L}+|(?<=\d\s*)(?<!(?:\+|00)98\s*)\(/u;
/** "91001001-021": the code of the city stands behind its number. */
const turned = /(?<!\d|0\d\d\D{1,3})(\d{8})\D{1,3}(0\d\d)(?!\d)/g;
/** Groups that only blanks part, where no code and no other number goes before. */
const withoutCode = /(?<![+\d]\s*[-–/.()]*\s*)[1-9]\d*(?:\s+\d+)*/g;

/** Joins a number of a city, or one that lacks its first 0, and leaves what follows it. */
const joinBlanks = (run: string) => {
  const groups = run.split(/\s+/);
  const join = (length: number) => {
    const end = groups.findIndex((_, last) => groups.slice(0, last + 1).join('').length === length) + 1;
    return end ? [groups.slice(0, end).join(''), ...groups.slice(end)].join(' ') : undefined;
  };
  const [local, distant] = [join(8), join(10)];
  // "42000 43000" are two numbers: the code of a city or an operator has two or three digits
  if (distant && [2, 3, 10].includes(groups[0]!.length)) return `0${distant}`;
  // so are "1571 1572"
  return local && !local.startsWith('1') ? local : run;
};

/** The number that begins with each code, its groups joined until it is whole or its code comes again. */
const joinGroups = (part: string) => {
  const groups: string[] = part.match(/\+?\d+/g) ?? [];
  return groups.flatMap((first, index) => {
    if (!code.test(first)) return [];
    const again = groups.indexOf(first, index + 1);
    let number = '';
    for (const group of groups.slice(index, again < 0 ? undefined : again)) {
      number += group;
      if (whole.test(number)) break;
    }
    return [number];
  });
};

/** A whole text that is the number of another country, or one of ours whose "+" got lost: "98 21 9100 1001". */
const readForeign = (text: string) => {
  const plain = text.replace(/\(0\)|[\s().–-]/g, '');
  if (/^98\d{10}$/.test(plain)) return `+${plain}`;
  return /^\+(?!98)\d{8,15}$/.test(plain) ? plain : undefined;
};

/** The first number in what a platform has written in Latin digits: others and extensions may stand beside it. */
export const findPhoneNumber = (text: string) => {
  const foreign = readForeign(text);
  if (foreign) return foreign;
  const joined = text.replace(turned, '$2$1').replace(withoutCode, joinBlanks);
  const numbers = joined.split(border).flatMap(joinGroups);
  return numbers.find((number) => whole.test(number)) ?? numbers[0] ?? /\d{4,}/.exec(joined)?.[0];
};
