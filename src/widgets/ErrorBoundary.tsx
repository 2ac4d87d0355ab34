import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import {
  Component,
  type ErrorInfo,
  type PropsWithChildren,
  type ReactNode,
  useEffect,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { navigationRef } from '#/core/navigation/navigationRef';
import { replaceReplies } from '#/core/requests/replaceReplies';
import { useAction } from '#/core/requests/useAction';
import { reportFailure } from '#/platform/crashReport';
import { hideLaunchScreen } from '#/platform/launchScreen';
import { t } from '#/texts/t';

interface ErrorBoundaryProps extends PropsWithChildren {
  /** Names the part in the crash report; without it the screen in view does. */
  name?: string;
  /** Stands above the text that takes the part's place. */
  header?: ReactNode;
}

/** Where a part can't be drawn, a text and a button take its place, and the rest of the app goes on. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const screen = this.props.name ?? navigationRef.current?.getCurrentRoute()?.name ?? 'App';
    reportFailure(error, { screen, Msg: 'drawing failed', data: { componentStack } });
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <>
        {this.props.header}
        <DrawingFailure onRetry={() => this.setState({ hasFailed: false })} />
      </>
    );
  }
}

function DrawingFailure({ onRetry }: { onRetry: () => void }) {
  const styles = useStyledTheme(createDrawingFailureStyles);
  const { run: retry, isRunning } = useAction(async () => {
    // What can't be drawn may be a reply, which would come from the cache again.
    await replaceReplies();
    onRetry();
  });
  // It would lie over this for ever where the app's own frame can't be drawn.
  useEffect(hideLaunchScreen, []);
  return (
    <View style={styles.box}>
      <AppText variant="Title_sm" textAlign="center">
        {t('errors.unexpectedError')}
      </AppText>
      <AppButton
        appearance="textAction"
        title={t('common.retry')}
        inProgress={isRunning}
        onPress={retry}
        style={styles.button}
      />
    </View>
  );
}

const createDrawingFailureStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sds_16,
      padding: spacing.sds_24,
      backgroundColor: color.bg.primary,
    },
    button: { alignSelf: 'center' },
  });
