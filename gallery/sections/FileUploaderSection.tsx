/*
 * Shows two file uploaders with the same labels, one in the multi variant and one disabled.
 */
import { FileUploader } from 'design-system';
import { Specimens } from '../Specimens';

/**
 * Spread into both uploaders, so they differ in behaviour alone.
 */
const LABELS = {
  uploadLabel: 'انتخاب فایل',
  dropLabel: 'یا کشیدن آن به اینجا',
  hintLabel: 'تا ۱۰ مگابایت',
};

export function FileUploaderSection() {
  return (
    <Specimens title="FileUploader" isColumn>
      <FileUploader {...LABELS} uploadUrl="/missing" variant="multi" />
      <FileUploader {...LABELS} uploadUrl="data:," disabled />
    </Specimens>
  );
}
