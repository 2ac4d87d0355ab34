/*
 * Shows either the drop box or the list of picked files, never both. The hook owns the items and
 * their requests; this component draws them and hands presses back to it, so removing the last
 * file brings the box back.
 */
import { View } from 'react-native';
import { commonStyles } from '../text/commonStyles';
import { FileUploaderDropzone, type FileUploaderDropzoneProps } from './FileUploaderDropzone';
import { FileUploaderItem } from './FileUploaderItem';
import { type FileUploaderSettings, useFileUploader } from './useFileUploader';

type FileUploaderProps = FileUploaderSettings & Omit<FileUploaderDropzoneProps, 'onPress'>;

/** Sends picked files to an address, each as soon as it is picked. */
export function FileUploader(props: FileUploaderProps) {
  const { items, handlePick, handleRetry, removeItem } = useFileUploader(props);

  // `onPress` comes after the spread, so the hook's picker wins over anything the spread props
  // carry.
  if (items.length === 0) return <FileUploaderDropzone {...props} onPress={handlePick} />;
  return (
    <View testID={props.testID} style={[commonStyles.gap12, props.style]}>
      {items.map((item) => (
        <FileUploaderItem
          key={item.id}
          name={item.file.name || 'فایل'}
          size={item.file.size}
          status={item.status}
          progress={item.progress}
          onRemove={() => removeItem(item.id)}
          onRetry={() => handleRetry(item)}
        />
      ))}
    </View>
  );
}
