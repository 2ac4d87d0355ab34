import type { PickedFile } from './pickedFile';

export const toUpload = ({ file, name, type }: PickedFile) =>
  new File(file ? [file] : [], name, { type: type ?? file?.type });
