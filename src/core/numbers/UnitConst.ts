const letters = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** The letters that stand for large units, numbered from 0. */
export const UnitConst = {
  LEN: letters.length,
  letterOf(number: number): string {
    return letters[number]!;
  },
  numberOf(letter: string): number {
    return letters.indexOf(letter);
  },
};
