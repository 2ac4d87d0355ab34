import { AppBottomSheet } from 'design-system';
import { t } from '#/texts/t';
import { CommentForm } from '../comments/CommentForm';
import { RateStep } from './RateStep';
import { useRegisterSurvey } from './useRegisterSurvey';

interface RegisterSurveySheetProps {
  visible: boolean;
  productId: number | string;
  /** The user's own rating; one who has given it goes on to the comment. */
  defaultRate?: number;
  /** Also called once the sheet has gone: it must bear a second call. */
  onClose?: () => void;
  /** The comment was accepted; called after `onClose`. */
  onAcceptPress?: () => void;
}

/** Takes the user's rating of a course, then a comment on it. */
export function RegisterSurveySheet({
  visible,
  defaultRate = 0,
  ...survey
}: RegisterSurveySheetProps) {
  const { step, rate, setRate, saveRate, isSavingRate, comment, close } = useRegisterSurvey({
    defaultRate,
    ...survey,
  });

  return (
    <AppBottomSheet
      visible={visible}
      title={t(step === 'rate' ? 'access.registerSurvey' : 'access.writeSurvey')}
      onDropBackPress={close}
    >
      {step === 'rate' ? (
        <RateStep
          rate={rate}
          onRateChange={setRate}
          isSaving={isSavingRate}
          onSubmit={saveRate}
          onCancel={close}
        />
      ) : (
        <CommentForm form={comment} onCancel={close} />
      )}
    </AppBottomSheet>
  );
}
