/*
 * Builds a fresh error with an empty name and translated text.
 */
import type { ApiError } from '@/foundation/records/api';
import { I18n } from '@/foundation/texts/I18n';

export const serverProblem = (): ApiError => ({
  name: '',
  message: I18n.t('There_may_be_a_problem_with_the_server__Please_try_again!'),
});
