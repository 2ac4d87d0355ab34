import { Spinner } from 'design-system';
import { Suspense, use, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HtmlFrame, type PageMessageEvent } from '#/platform/HtmlFrame';
import { findOwnMessage, htmlContent } from './html/htmlContent';
import { loadFontFace } from './html/pageFont';
import { readPageMessage } from './html/readPageMessage';
import { useLinkMessages } from './html/useLinkMessages';
import { webViewCssStyles } from './html/webViewCssStyles';
import { useStyledTheme, useTheme } from './older-kit/theme/useTheme';

interface HtmlContentProps {
  /** A fragment from the server. */
  content?: string;
  /** Chooses among the rules of the page's style sheet. */
  cssClassName?: string;
  style?: StyleProp<ViewStyle>;
  /** Takes the page's messages; without it their links are opened. */
  onMessage?: (event: PageMessageEvent) => void;
  onHeightUpdate?: (height: number) => void;
}

/** What each fragment took when it was last shown: it comes back without moving what is under it. */
const knownHeights = new Map<string, number>();

/** An HTML text as high as its content, which a screen holds like any other block. */
export function HtmlContent({
  content = '',
  cssClassName = '',
  style,
  onMessage,
  onHeightUpdate,
}: HtmlContentProps) {
  const [contentHeight, setContentHeight] = useState(knownHeights.get(content));
  const { text } = useTheme().color;
  const openLink = useLinkMessages();

  function handleMessage(message: PageMessageEvent) {
    const event = findOwnMessage(message);
    if (!event) return;
    const { height } = readPageMessage(event);
    if (typeof height !== 'number') return (onMessage ?? openLink)(event);
    knownHeights.set(content, height);
    setContentHeight(height);
    onHeightUpdate?.(height);
  }

  return (
    <View style={[styles.box, { minHeight: contentHeight ?? 1 }, style]}>
      {contentHeight === undefined && <Spinner color={text.icon} style={styles.spinner} />}
      <Suspense>
        <Page
          content={content}
          cssClassName={cssClassName}
          onMessage={handleMessage}
          onUnfit={() => setContentHeight(0)}
        />
      </Suspense>
    </View>
  );
}

interface PageProps {
  content: string;
  cssClassName: string;
  onMessage: (event: PageMessageEvent) => void;
  onUnfit: () => void;
}

function Page({ content, cssClassName, ...events }: PageProps) {
  const css = use(loadFontFace()) + useStyledTheme(webViewCssStyles);
  return <HtmlFrame html={htmlContent(content, cssClassName, css)} {...events} />;
}

const styles = StyleSheet.create({ box: { width: '100%' }, spinner: { alignSelf: 'center' } });
