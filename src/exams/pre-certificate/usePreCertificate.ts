/*
 * Runs the dialog in which a user checks the names for a certificate and then has it generated.
 * Becoming visible opens the confirm sheet and loads the Persian and English records; a finished
 * edit loads them again and withdraws the confirmation. Generating closes the dialog and puts the
 * certificate in place of the current screen.
 */
import { useEffect, useState } from 'react';
import type { PersonNames } from '#/account/nameRules';
import { isAccepted } from '#/core/http/isAccepted';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import { useSheets } from '#/widgets/sheets/useSheets';
import { examApi, type PreCertificate } from '../examApi';

export interface PreCertificateOptions {
  visible: boolean;
  onClose: () => void;
  examId: number;
}

type Sheet = 'confirm' | 'edit';

export function usePreCertificate({ visible, onClose, examId }: PreCertificateOptions) {
  const navigation = useAppNavigation();
  const { sheet, open, close, goOnWith } = useSheets<Sheet>();
  const [isConfirmed, setIsConfirmed] = useState(false);
  const [persian, setPersian] = useState<PreCertificate>();
  const [english, setEnglish] = useState<PreCertificate>();

  const [wasVisible, setWasVisible] = useState(false);
  // Comparing during render resets the sheet and the confirmation before the old ones can be
  // painted. wasVisible must be updated here, or the render would repeat without end; as it starts
  // false, a dialog mounted visible opens as well.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) open('confirm');
    else close();
    setIsConfirmed(false);
  }

  const { run: load, isRunning: isLoading } = useAction(async () => {
    const fa = await examApi.getPreCertificate(examId, 'fa').fetch();
    const en = await examApi.getPreCertificate(examId, 'en').fetch();
    // Without the Persian record neither is stored, so names shown earlier stay. A missing English
    // one is merely skipped.
    if (!isAccepted(fa)) return;
    setPersian(fa.data);
    if (en.status) setEnglish(en.data);
  });
  useEffect(() => {
    if (visible) load();
  }, [visible, load]);

  const { run: generate, isRunning: isGenerating } = useAction(async () => {
    const reply = await examApi.generateCertificate(examId).fetch();
    if (!isAccepted(reply)) return;
    const certId = reply.data?.hash;
    // Throwing before onClose keeps the dialog and the screen in place when there is no
    // certificate to open.
    if (!certId) throw new Error();
    onClose();
    navigation.replace('Certificate', { certId });
  });

  const closeEditing = () => goOnWith('confirm', 'edit');
  // The names may be stored only after their sheet was left.
  const finishEditing = useLatestCallback(() => {
    if (!visible) return;
    setIsConfirmed(false);
    load();
    closeEditing();
  });

  return {
    sheet,
    persian,
    english,
    names: readNames(persian, english),
    isLoading,
    isConfirmed,
    setIsConfirmed,
    generate,
    isGenerating,
    edit: () => goOnWith('edit'),
    closeConfirmation() {
      // It also goes to make room for the names.
      if (sheet === 'confirm') onClose();
    },
    closeEditing,
    finishEditing,
  };
}

/**
 * An empty string in the English record still wins over the Persian record's value, since ??
 * passes over only null and undefined.
 */
const readNames = (
  { first_name = '', last_name = '', ...persian }: PreCertificate = {},
  english: PreCertificate = {},
): PersonNames => ({
  first_name,
  last_name,
  first_name_en: english.first_name_en ?? persian.first_name_en ?? '',
  last_name_en: english.last_name_en ?? persian.last_name_en ?? '',
});
