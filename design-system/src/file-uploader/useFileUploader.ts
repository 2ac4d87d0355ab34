/*
 * Keeps the list of picked files and runs one POST request for each. Picking adds items and starts
 * their uploads; request events then update the matching item by id and report to the callbacks.
 * Items live in state because they are drawn, while running requests sit in a ref, where
 * `removeItem` finds them to abort.
 */
import { type DocumentPickerAsset, getDocumentAsync } from 'expo-document-picker';
import { useRef, useState } from 'react';
import { appendFile } from './appendFile';

export interface UploadItem {
  id: string;
  file: DocumentPickerAsset;
  status: 'uploading' | 'success' | 'error';
  /** In percent. */
  progress: number;
}

interface UploadReply {
  response: XMLHttpRequest;
  /** The body, parsed when it is JSON. */
  responseBody: unknown;
}

/**
 * `response` is missing when no reply arrived, and `file` when the failure came from picking.
 */
interface UploadFailure extends Partial<UploadReply> {
  error: Error;
  file?: DocumentPickerAsset;
}

export interface FileUploaderSettings {
  uploadUrl: string;
  variant?: 'single' | 'multi';
  disabled?: boolean;
  uploadFieldName?: string;
  uploadHeaders?: Record<string, string>;
  onUploadSuccess?: (report: UploadReply & { file: DocumentPickerAsset }) => void;
  onUploadFailed?: (report: UploadFailure) => void;
}

export function useFileUploader({
  uploadUrl,
  variant = 'single',
  disabled = false,
  uploadFieldName = 'file',
  uploadHeaders = {},
  onUploadSuccess,
  onUploadFailed,
}: FileUploaderSettings) {
  const [items, setItems] = useState<UploadItem[]>([]);
  const requests = useRef(new Map<string, XMLHttpRequest>());

  // Works on the latest list, since events of several uploads interleave. An id that has been
  // removed matches nothing, so a late event changes nothing.
  const change = (id: string, changes: Partial<UploadItem>) =>
    setItems((current) => current.map((item) => (item.id === id ? { ...item, ...changes } : item)));

  const upload = ({ id, file }: UploadItem) => {
    const request = new XMLHttpRequest();
    const fail = (reply?: UploadReply) => {
      change(id, { status: 'error' });
      onUploadFailed?.({ file, error: new Error('Upload failed.'), ...reply });
    };

    // A retry comes through here too: it keeps its id, so the same item goes back to 0 percent.
    change(id, { status: 'uploading', progress: 0 });
    requests.current.set(id, request);
    request.open('POST', uploadUrl);
    for (const [name, value] of Object.entries(uploadHeaders)) {
      request.setRequestHeader(name, value);
    }
    request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) change(id, { progress: Math.round((loaded / total) * 100) });
    };
    request.onload = () => {
      const reply = { response: request, responseBody: parseXhrResponseBody(request) };
      // `onload` fires for any HTTP reply, so 404 arrives here and not in `onerror`; 204 counts as
      // success.
      if (request.status < 200 || request.status > 299) return fail(reply);
      change(id, { status: 'success', progress: 100 });
      onUploadSuccess?.({ file, ...reply });
    };
    request.onerror = () => fail();
    request.onloadend = () => requests.current.delete(id);
    request.send(bodyOf(file, uploadFieldName));
  };

  const handlePick = async () => {
    if (disabled) return;
    try {
      const { assets } = await getDocumentAsync({
        multiple: variant === 'multi',
        base64: false,
        // It would copy while the app stands still.
        copyToCacheDirectory: false,
      });
      // `assets` is null when the picker is cancelled.
      if (!assets) return;

      const time = Date.now();
      // The index separates files picked together: at time 1000, two files get `1000-0` and
      // `1000-1`.
      const picked = assets.map(
        (file, index): UploadItem => ({
          id: `${time}-${index}`,
          file,
          status: 'uploading',
          progress: 0,
        }),
      );
      setItems((current) => (variant === 'multi' ? [...current, ...picked] : picked));
      picked.forEach(upload);
    } catch (error) {
      onUploadFailed?.({ error: error instanceof Error ? error : new Error('Upload failed.') });
    }
  };

  return {
    items,
    handlePick,
    handleRetry: upload,
    removeItem: (id: string) => {
      // An aborted request fires neither `onload` nor `onerror`, so removal is not reported as a
      // failure.
      requests.current.get(id)?.abort();
      setItems((current) => current.filter((item) => item.id !== id));
    },
  };
}

function bodyOf(file: DocumentPickerAsset, fieldName: string) {
  // A browser supplies a real `File`.
  const body = new FormData();
  // The phone's own form data reads the file from its address.
  const part = file.file ?? { uri: file.uri, type: file.mimeType ?? OCTET_STREAM };
  appendFile(body, fieldName, part as Blob, file.name || 'Upload');
  return body;
}

const OCTET_STREAM = 'application/octet-stream';

function parseXhrResponseBody(request: XMLHttpRequest): unknown {
  // `application/json; charset=utf-8` matches too. Text that fails to parse is returned raw, so
  // `onload` still goes on to settle the item.
  const isJson = request.getResponseHeader('content-type')?.includes('application/json');
  if (!isJson) return request.responseText;
  try {
    return JSON.parse(request.responseText);
  } catch {
    return request.responseText;
  }
}
