import { makeTopic } from '@/stores/core/topic';

/** Comes before the loss of a review under way. Its dialog lies above every screen: a link may have covered the steps. */
export class DiscardQuestion {
  answer: ((discards: boolean) => void) | null = null;

  constructor() {
    makeTopic(this);
  }

  /** Resolves to whether the review may go. */
  ask() {
    this.answer?.(false);
    return new Promise<boolean>((resolve) => {
      this.answer = (discards) => {
        this.answer = null;
        resolve(discards);
      };
    });
  }
}
