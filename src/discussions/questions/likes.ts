import { toPersianDigits } from 'design-system';
import { courseApi } from '#/core/api/courseApi';
import { isAccepted } from '#/core/http/isAccepted';
import type { Question } from '#/core/records/Question';
import { t } from '#/texts/t';

/** Turns the like of a question or a reply, and tells whether it did. Nobody likes their own posts. */
export async function switchLike(
  productId: number | string,
  { id, isLikedByCurrentUser, isUserQuestion }: Question,
): Promise<boolean> {
  if (isUserQuestion) return false;
  const call = isLikedByCurrentUser ? courseApi.dislikeQuestion : courseApi.likeQuestion;
  return isAccepted(await call(productId, id).fetch());
}

/** What a screen reader says of the thumb and its number. */
export const likeLabelOf = ({ isLikedByCurrentUser, likes_count = 0 }: Question) =>
  t(isLikedByCurrentUser ? 'access.qaTab.unlike' : 'access.qaTab.like', {
    n: toPersianDigits(String(likes_count)),
  });

/** The post as it is once its like has turned. */
export const withSwitchedLike = ({ isLikedByCurrentUser, likes_count = 0 }: Question) => ({
  isLikedByCurrentUser: !isLikedByCurrentUser,
  likes_count: Math.max(0, likes_count + (isLikedByCurrentUser ? -1 : 1)),
});
