/*
 * Holds the state behind the sharing of a certificate: the chosen tone, language and details, the
 * text, and whether it is confirmed. The chips change the choice alone; the text is made from it
 * when handleGenerateText runs, so a later press on a chip leaves the text as it stands. Sharing
 * saves the picture, copies the text as it is by then, edits included, and hands both to the share
 * sheet.
 */
import { useState } from 'react';
import { showErrorMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { whileInView } from '#/core/requests/whileWanted';
import { saveFile } from '#/offline/files/saveFile';
import { copyText } from '#/platform/clipboard';
import { cacheFolder, makeFolder } from '#/platform/files';
import { shareFile } from '#/platform/shareFile';
import { t } from '#/texts/t';
import type { CertificateInfo } from '../examApi';
import { createShareText, type ShareChoice } from './createShareText';
import { CERTIFICATE_DETAIl, CERTIFICATE_LANG, CERTIFICATE_TONE } from './ShareSentence';
import { useTypedText } from './useTypedText';

export interface SharedCertificate {
  /** Missing until both languages have loaded. */
  certificate?: CertificateInfo;
  certificateEN?: CertificateInfo;
  /** The picture's address. */
  certificateURL: string;
}

/**
 * In `detail`, null means off, and the constant means on. createShareText takes the emoji value as
 * a key into recommendedList.
 */
const FIRST_CHOICE: ShareChoice = {
  tone: CERTIFICATE_TONE.FORMAL,
  lang: CERTIFICATE_LANG.FA,
  detail: { emoji: null, title: CERTIFICATE_DETAIl.WITH_COURSE_TITLE },
};

export function useShareCertificate({
  certificate,
  certificateEN,
  certificateURL,
}: SharedCertificate) {
  const [choice, setChoice] = useState(FIRST_CHOICE);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const { text, edit, typeOut } = useTypedText();
  const { emoji, title } = choice.detail;

  // Merges one level deep: a `detail` replaces the whole object, so each of its two chips must
  // pass the other's value along or it would be lost.
  const change = (part: Partial<ShareChoice>) => setChoice({ ...choice, ...part });

  // Copying and sharing swallow their rejections, so it is a failed folder or download that brings
  // up the error message.
  const { run: downloadAndShareImage, isRunning: isSharing } = useAction(
    async () => {
      // Must come first, as the picture is saved into this folder.
      await makeFolder(cacheFolder);
      const { signal } = new AbortController();
      const address = await whileInView(
        saveFile(certificateURL, cacheFolder, 'certificate.jpg', { signal }),
      );
      // The picture goes out also where the text can't be copied.
      await copyText(text).catch(() => {});
      // Whoever shuts the share sheet again has nothing to be told.
      await shareFile({
        address,
        mimeType: 'image/jpeg',
        title: 'Sorvenda Certificate',
        message: text,
      }).catch(() => {});
    },
    { onError: () => showErrorMessage(t('errors.default')) },
  );

  return {
    toneChip: (tone: ShareChoice['tone']) => ({
      isChosen: tone === choice.tone,
      onPress: () => change({ tone }),
    }),
    langChip: (lang: ShareChoice['lang']) => ({
      isChosen: lang === choice.lang,
      onPress: () => change({ lang }),
    }),
    emojiChip: {
      isChosen: emoji !== null,
      onPress: () =>
        change({ detail: { title, emoji: emoji ? null : CERTIFICATE_DETAIl.WITH_EMOJI } }),
    },
    titleChip: {
      isChosen: title !== null,
      onPress: () =>
        change({ detail: { emoji, title: title ? null : CERTIFICATE_DETAIl.WITH_COURSE_TITLE } }),
    },
    text,
    edit,
    // Draws a random sentence at each press, so a second press may give another text for the same
    // choice. With one certificate missing, the title comes from the other language; with both
    // missing, only sentences without a title are drawn from.
    handleGenerateText: () =>
      typeOut(createShareText(choice, { fa: certificate, en: certificateEN })),
    isConfirmed,
    setIsConfirmed,
    downloadAndShareImage,
    isSharing,
  };
}
