import { eGuestMessage as KIND } from '#config/guestMessages';
import { isDue, type MessageRow } from '../CustomerModel.ts';

export type RowState =
  'custom' | 'addSpeed' | 'oneself' | 'reply' | 'thing' | 'getItem' | 'icon' | 'clothes' | 'tips' | 'block';

/** How a message shows. When the conversation has broken off, wrong answers are open again. */
export function rowState(type: number, message: MessageRow, isBroken: boolean): RowState {
  const { option = 0, isCorrect = 0, clotheIds = [] } = message;
  const stands = (isAnswered: boolean) => Boolean(isCorrect) || (isAnswered && !isBroken);
  switch (type) {
    case KIND.LINE:
      return isDue(message) ? 'custom' : 'addSpeed';
    case KIND.QUESTION:
      return option ? 'oneself' : 'reply';
    case KIND.QUIZ:
      return stands(option > 0) ? 'oneself' : 'reply';
    case KIND.CLOTHES:
      return stands(clotheIds.length > 0) ? 'icon' : 'clothes';
    case KIND.LEFT_ITEM:
      return 'thing';
    case KIND.GIFT:
      return 'getItem';
    case KIND.TIP:
      return 'tips';
    default:
      return 'block';
  }
}
