/*
 * Shows the sentence about the terms and opens them in a modal. The link is a text nested in the
 * sentence, so it wraps along with the words around it; the spaces beside it are written out in
 * the strings.
 */
import { AppText } from 'design-system';
import { useState } from 'react';
import { asLink } from '#/platform/asLink';
import { t } from '#/texts/t';
import { TermsModal } from '../terms/TermsModal';

/** Signing in accepts the terms, which can be read here. */
export function TermsSentence() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <AppText variant="Body_sm" color="secondary">
        {`${t('login.termsPrefix')} `}
        <AppText {...asLink()} variant="Button_sm" color="brand" onPress={() => setIsOpen(true)}>
          {t('login.terms')}
        </AppText>
        {` ${t('login.termsSuffix')}`}
      </AppText>
      <TermsModal visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
