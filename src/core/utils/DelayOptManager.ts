import { SingtonClass } from '../SingtonClass.ts';

declare module '#core/App' {
  interface Services {
    DelayOptManager: DelayOptManager;
  }
}

/** Has its place among the services, and nothing to do yet. */
export class DelayOptManager extends SingtonClass {}
