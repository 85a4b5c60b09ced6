import { BaseModel } from '#core/ctrl/BaseModel';

/** Dialogues keep nothing: their lines are tables, and what a player has read, the story knows. */
export class DialogueModel extends BaseModel {}
