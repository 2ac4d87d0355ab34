import type { KeyedMutator } from 'swr';
import type { ApiResponse } from '#/core/http/ApiResponse';
import type { HttpError } from '#/core/http/HttpError';

interface Request<Body> {
  data?: ApiResponse<Body>;
  error?: HttpError;
  mutate: KeyedMutator<ApiResponse<Body>>;
}

/** For a page that stands or falls with one reply: why it has none to show, and how it asks again. */
export const offerRetry = <Body>({ data, error, mutate }: Request<Body>) => ({
  failure: data?.status ? undefined : (error ?? data),
  /** The page waits again meanwhile, as it did at first. */
  reload: () => void mutate(undefined, { revalidate: true }),
});
