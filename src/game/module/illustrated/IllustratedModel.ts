import { IllustratedEvents } from '#common/events/IllustratedEvents';

declare module '#core/App' {
  interface Models {
    IllustratedModel: IllustratedModel;
  }
}

/** The handbook of the player's clothes. */
export class IllustratedModel extends IllustratedEvents {}
