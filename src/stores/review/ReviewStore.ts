import { resetTopic } from '@/stores/core/topic';
import { Account } from './Account';

export class ReviewStore {
  readonly account = new Account();

  logout() {
    resetTopic(this.account, { keep: ['getUsersAccountDone'] });
  }
}
