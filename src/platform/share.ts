import { Share } from 'react-native';

/** Opens the system's share sheet. */
export async function shareText(text: string): Promise<void> {
  await Share.share({ message: text });
}
