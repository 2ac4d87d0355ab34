import { t } from '#/texts/t';

interface Failure {
  message?: string;
  error?: { message?: string };
  response?: { data?: { message?: string } };
}

/** One text for the user from whatever was thrown. */
export function parseErrorMessage(failure: unknown): string {
  const { response, message, error } = (failure ?? {}) as Failure;
  const text =
    response?.data?.message ||
    message ||
    error?.message ||
    (typeof failure === 'string' ? failure : t('common.defaultNetworkError'));
  return text.includes('Network Error') ? t('errors.errPageDesc') : text;
}
