import { Validations } from '@/foundation/helpers/Validations';
import type { ApiError } from '@/foundation/records/api';
import { I18n } from '@/foundation/texts/I18n';

export const serverProblem = (): ApiError => ({
  name: '',
  message: I18n.t('There_may_be_a_problem_with_the_server__Please_try_again!'),
});

/** What a refusal says, as a record; nothing of a page. */
export const fieldsOf = (body: unknown): ApiError => {
  if (typeof body === 'string' && body && !Validations.isHtmlPage(body)) return { message: body };
  return body && typeof body === 'object' ? body : {};
};
