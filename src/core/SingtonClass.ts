/** Base of every manager and utility that exists once: one instance per concrete class, for the whole run. */
export class SingtonClass {
  private static only?: SingtonClass;

  /** The one instance, made on the first call with that call's arguments; later calls ignore theirs. */
  static getInstance<A extends unknown[], T extends SingtonClass>(this: new (...args: A) => T, ...args: A | []): T {
    const cls = this as unknown as typeof SingtonClass;
    // An own member: a subclass never answers with its base's instance.
    if (!Object.hasOwn(cls, 'only')) Object.defineProperty(cls, 'only', { value: new this(...(args as A)) });
    return cls.only as T;
  }
}
