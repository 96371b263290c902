import type { CardDetails, SavedCard } from '@/types/payment';
import { refuse } from '../../kit/answers';
import { idOf } from '../../kit/random';
import { table } from '../../kit/state';
import { ACCOUNTS } from '../accounts';

/** The providers decline every card and wallet number that ends so. */
export const DECLINED_ENDING = '0002';

const MOST_CARDS = 10;

function savedCard(user_id: string, digits: string, is_expired = false) {
  const masked_card = `${digits.slice(0, 6)}-${digits.slice(-4)}`;
  const name = `${user_id} ${masked_card}`;
  return {
    _id: idOf(`card ${name}`),
    saved_token_id: idOf(`token ${name}`),
    user_id,
    masked_card,
    is_expired,
  };
}

export const cards = table<SavedCard & { user_id: string; masked_card: string }>(() => [
  savedCard(ACCOUNTS.sari._id, '5555555555554444'),
  savedCard(ACCOUNTS.sari._id, '4111111111111111'),
  savedCard(ACCOUNTS.sari._id, '378282246310005', true),
]);

export const cardsOf = (member: { _id: string }) => cards.where(({ user_id }) => user_id === member._id);

export function refuseCard(): never {
  refuse(422, 'INVALID_CARD', 'The card details are not valid');
}

export const isCvv = (text = '') => /^\d{3,4}$/.test(text);

/** The digits of a typed card that is well formed and has not expired. */
export function digitsOfCard({
  card_number = '',
  card_exp_month,
  card_exp_year,
  card_cvv,
}: Partial<CardDetails>) {
  const digits = card_number.replaceAll('-', '');
  const month = Number(card_exp_month);
  const isCurrent = month >= 1 && month <= 12 && new Date(Number(card_exp_year), month) > new Date();
  return /^\d{15,19}$/.test(digits) && isCurrent && isCvv(card_cvv) ? digits : refuseCard();
}

/** Nothing when the member has no room for another. */
export function saveCard(member: { _id: string }, digits: string) {
  const card = savedCard(member._id, digits);
  const hasRoom = cardsOf(member).length < MOST_CARDS;
  return cards.find(({ _id }) => _id === card._id) ?? (hasRoom ? cards.add(card) : undefined);
}
