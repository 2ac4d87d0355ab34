import { AppText } from '#/widgets/older-kit/AppText';

/** What a campaign is about, within the sentence that says it. */
export const inGold = {
  bold: (text: string) => (
    <AppText variant="ButtonText" textAlign="center" color="#F9D854" forcePersianNumbers>
      {text}
    </AppText>
  ),
};
