import { WritingSheet } from '#/editor/WritingSheet';
import { t } from '#/texts/t';
import { CommentForm } from '../comments/CommentForm';
import { commentPurposeOf } from '../comments/useCommentForm';
import { RateStep } from './RateStep';
import { useRegisterSurvey } from './useRegisterSurvey';

interface RegisterSurveySheetProps {
  visible: boolean;
  productId: number | string;
  /** The user's own rating; one who has given it goes on to the comment. */
  defaultRate?: number;
  onClose?: () => void;
  /** The comment was accepted; called after `onClose`. */
  onAcceptPress?: () => void;
}

/** Takes the user's rating of a course, then a comment on it. */
export function RegisterSurveySheet({
  visible,
  productId,
  defaultRate = 0,
  ...events
}: RegisterSurveySheetProps) {
  const survey = useRegisterSurvey({ visible, productId, defaultRate, ...events });
  const { step, rate, setRate, saveRate, isSavingRate } = survey;

  return (
    <WritingSheet
      visible={visible}
      purpose={step === 'comment' ? commentPurposeOf({ productId }) : undefined}
      title={t(step === 'rate' ? 'access.registerSurvey' : 'access.writeSurvey')}
      onClose={survey.close}
    >
      {(close) =>
        step === 'rate' ? (
          <RateStep
            rate={rate}
            onRateChange={setRate}
            isSaving={isSavingRate}
            onSubmit={saveRate}
            onCancel={close}
          />
        ) : (
          <CommentForm productId={productId} onSent={survey.finish} onClose={close} />
        )
      }
    </WritingSheet>
  );
}
