/*
 * Counts the code requests and wrong attempts per recipient, with phone numbers and addresses
 * brought to one form first. checkCode needs an earlier sendCode for the same recipient and
 * refuses without one.
 */
import { refuse } from '../kit/answers';
import { table } from '../kit/state';
import { ONE_TIME_CODE } from './accounts';
import { nationalNumber } from './members';

const MOST_REQUESTS = 5;
const MOST_ATTEMPTS = 5;

/** By the phone number or e-mail address that the code went to. */
const codes = table<{ recipient: string; requests: number; attempts: number }>();

const normalized = (recipient?: string) => nationalNumber(recipient).toLowerCase();

const codeOf = (recipient?: string) => codes.find((code) => code.recipient === normalized(recipient));

export function sendCode(recipient: string | undefined) {
  if (!recipient) refuse(400, 'MISSING_PARAMETER', 'A phone number or e-mail address is required');
  const code = codeOf(recipient) ?? codes.add({ recipient: normalized(recipient), requests: 0, attempts: 0 });
  // The fifth request passes and the sixth is refused. As the refusal comes before the reset
  // below, it grants no new attempts.
  if (++code.requests > MOST_REQUESTS) refuse(429, 'OTP_MAXIMUM', 'Too many codes were requested today');
  code.attempts = 0;
}

export function checkCode(recipient: string | undefined, given: string | undefined) {
  const code = codeOf(recipient) ?? refuse(400, 'NO_ACTIVE_OTP_REQUEST', 'No code was requested');
  // Tested before the code itself, so after five wrong ones even the right one is refused until
  // sendCode resets the count.
  if (code.attempts >= MOST_ATTEMPTS) refuse(429, 'Exceed OTP submit max attempt. Try to request OTP again.');
  if (given === ONE_TIME_CODE) return;
  code.attempts += 1;
  refuse(400, 'INCORRECT_OTP', 'The code is wrong');
}
