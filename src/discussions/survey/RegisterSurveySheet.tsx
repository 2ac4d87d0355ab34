/*
 * Shows the two steps of the survey in a single sheet and leaves the state to `useRegisterSurvey`.
 * Saving a rating changes `step`, which swaps the form, the title and the purpose together.
 */
import { WritingSheet } from '#/editor/WritingSheet';
import { t } from '#/texts/t';
import { CommentForm } from '../comments/CommentForm';
import { commentPurposeOf } from '../comments/useCommentForm';
import { RateStep } from './RateStep';
import { type RegisterSurveySheetProps, useRegisterSurvey } from './useRegisterSurvey';

/** Takes the user's rating of a course, then a comment on it. */
export function RegisterSurveySheet(props: RegisterSurveySheetProps) {
  const { visible, productId } = props;
  const survey = useRegisterSurvey(props);
  // Only the comment step has a purpose, the same one that the hook looks for among unsent texts.
  // Cancelling goes through the sheet's own `close`, while a sent comment goes straight to
  // `survey.finish`.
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
