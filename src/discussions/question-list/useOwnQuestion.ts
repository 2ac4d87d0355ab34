import { courseApi } from '#/core/api/courseApi';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { deliver } from '#/core/unsent/deliver';
import { t } from '#/texts/t';

interface OwnQuestionOptions {
  productId: number | string;
  /** Gets the content as it was stored. */
  onEdited: (id: number, content: string) => void;
  onRemoved: (id: number) => void;
}

interface RemovedPost {
  id: number;
  isReply?: boolean;
}

/** What the author of a question or a reply can do with it. */
export function useOwnQuestion({ productId, onEdited, onRemoved }: OwnQuestionOptions) {
  const { run: remove, isRunning: isRemoving } = useAction(async ({ id, isReply }: RemovedPost) => {
    if (!isAccepted(await courseApi.deleteQuestion(productId, id).fetch())) return;
    onRemoved(id);
    showInfoMessage(t(isReply ? 'access.qaTab.deleteAnswerSuccess' : 'access.successRemove'));
  });

  const save = (id: number, content: string): Promise<boolean> =>
    deliver(courseApi.editQuestion(productId, id, { content }), ({ data }, isPageInView) => {
      if (!isPageInView) return;
      onEdited(id, data?.content ?? content);
      showInfoMessage(t('access.successEdit'));
    });

  return { remove, isRemoving, save };
}
