/**
 * Adds a file to a form under its own name. A phone's form percent-encodes the names of files, which no
 * server undoes, and writes those of fields as they are: there the file's name travels with its field's.
 */
export function appendFile(form: FormData, field: string, file: Blob, name: string) {
  if (file instanceof Blob) return form.append(field, file, name);
  const quotable = name.replace(/["\r\n]/g, encodeURIComponent);
  form.append(`${field}"; filename="${quotable}`, file);
}
