import { App } from '#core/App';
import { laterScript } from '#core/start/laterScript';
import { storage } from '#engine/host/storage';

/** Hangs the operator's notices on their board, which comes a little later than the login screen. */
export function hangNotices(notices: object[], done?: () => void): void {
  const hang = () => {
    App.getModel('HorseRaceLampModel').onNoticesChange(notices);
    done?.();
  };
  laterScript.whenLoaded(['town'], hang, () => {});
}

/** Whoever has closed the board for today isn't shown it again. */
export const isBoardDue = () => (Number(storage.getItem('NOTICE_NEXT_TIME')) || 0) <= Date.now();
