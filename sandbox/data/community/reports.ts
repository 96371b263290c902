/*
 * Records which member reported which post or comment, at most once per pair: a repeat is refused
 * with status 400 before a row is added.
 */
import { refuse } from '../../kit/answers';
import { table } from '../../kit/state';
import type { Member } from '../members';
import type { Subject } from './likes';

const reports = table<{ memberId: string; subjectId: string }>();

export function fileReport({ _id: memberId }: Member, { _id: subjectId }: Subject) {
  if (reports.find((report) => report.memberId === memberId && report.subjectId === subjectId)) {
    refuse(400, 'ALREADY_REPORTED', 'You have already reported this');
  }
  return reports.add({ memberId, subjectId });
}
