const compareParts = (one: string, other: string) => {
  const [oneNumber, otherNumber] = [Number(one), Number(other)];
  const [oneIsText, otherIsText] = [Number.isNaN(oneNumber), Number.isNaN(otherNumber)];
  if (oneIsText && otherIsText) return Math.sign(one.localeCompare(other));
  if (oneIsText !== otherIsText) return oneIsText ? 1 : -1;
  return Math.sign(oneNumber - otherNumber);
};

/** 1 when the first version is newer, -1 when it is older, 0 when they are the same. */
export const compareVersion = (one: string, other: string) => {
  const [parts, otherParts] = [one.split('.'), other.split('.')];
  for (const [index, part] of parts.entries()) {
    const otherPart = otherParts[index];
    if (otherPart === undefined) return 1;
    const difference = compareParts(part, otherPart);
    if (difference !== 0) return difference;
  }
  return parts.length < otherParts.length ? -1 : 0;
};
