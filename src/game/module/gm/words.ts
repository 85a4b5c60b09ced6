/** A flag among a command's words is on when it is a number other than 0. */
export const isOn = (word?: string) => Boolean(number(word));

export const number = (word = '') => Number.parseInt(word, 10) || 0;
