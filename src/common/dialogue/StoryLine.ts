/** The dialogue that `DialogueCommonView` is opened with, and from which step on. */
export interface StoryLine {
  id: number;
  step: number;
  /** The contest that it leads to: once its story has been read, it can be skipped. */
  sectionId?: number;
  /** What the player wears, if not her own outfit. */
  clothesArr?: readonly number[];
  /** False when she reads it again, and may skip it; true is reported to the operator. */
  isNew?: boolean;
}
