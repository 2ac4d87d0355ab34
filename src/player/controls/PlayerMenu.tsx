/*
 * Draws one dialog for two lists of choices, picked by the menu's name. Both lists are first
 * brought to the same shape, so that the drawing needn't know which one it shows. A press on a row
 * hands the choice to the player and then closes the menu; the backdrop and the back button only
 * close it. Whether the menu is open is the player's state, not this component's.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { takeOverBackButton, useIsPageInView, useKeptFocus } from 'design-system/foundation';
import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { settingSubjects, speedSubjects } from '#/core/playerOptions';
import { keyFocus } from '#/platform/keyFocus';
import { t } from '#/texts/t';
import type { PlayerMenuName, PlayerState } from '../playback/usePlayer';

interface PlayerMenuProps {
  name: PlayerMenuName;
  player: PlayerState;
}

/** The list of speeds or qualities, over the player; a press beside it or the back button closes it. */
export function PlayerMenu({ name, player }: PlayerMenuProps) {
  const styles = useStyledTheme(createPlayerMenuStyles);
  const { fullScreen, shownQuality, selectedSpeed, closeMenu } = player;
  // Names the dialog for screen readers; a name other than "speed" means the qualities, here as in
  // the rows.
  const label = t(name === 'speed' ? 'player.speedTitle' : 'player.settings');
  const isPageInView = useIsPageInView();
  const keptFocus = useKeptFocus(isPageInView, undefined, label);
  // The back button is taken over only while the page is in view. What takeOverBackButton returns
  // becomes the effect's cleanup, which React runs when the page leaves view or the menu goes.
  useEffect(() => {
    if (isPageInView) return takeOverBackButton(closeMenu);
  }, [isPageInView]);

  // Each row carries its own action, bound to its speed or quality. Titles serve as React keys
  // below, so they must differ within a list.
  const rows =
    name === 'speed'
      ? speedSubjects.map(({ title, value }) => ({
          title,
          isSelected: value === selectedSpeed,
          choose: () => player.changeSpeed(value),
        }))
      : settingSubjects.map(({ title, id }) => ({
          title,
          isSelected: id === shownQuality,
          choose: () => player.changeQuality(id),
        }));

  return (
    <Pressable
      {...keptFocus}
      {...keyFocus(player.holdOverlay)}
      // As one element it would keep its rows from who listens.
      accessible={false}
      role="dialog"
      aria-label={label}
      onPress={closeMenu}
      style={[styles.backdrop, fullScreen && styles.centre]}
    >
      <ScrollView style={styles.list}>
        {rows.map(({ title, isSelected, choose }) => (
          <Pressable
            key={title}
            role="radio"
            aria-checked={isSelected}
            onPress={() => {
              choose();
              // The innermost pressable takes the press, so the backdrop's onPress doesn't close
              // the menu for a row.
              closeMenu();
            }}
            style={styles.row}
          >
            <AppText variant="Body_sm">{title}</AppText>
            {isSelected && <Icon name="Checkmark" size={16} color="brand" />}
          </Pressable>
        ))}
      </ScrollView>
    </Pressable>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps the list as tall as its rows and leaves the
 * backdrop around it free to press. In full screen "centre" comes after "backdrop" in the style
 * array and so replaces its corner alignment, while the padding stays.
 */
const createPlayerMenuStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    backdrop: {
      ...StyleSheet.absoluteFill,
      alignItems: 'flex-end',
      justifyContent: 'flex-end',
      padding: spacing.sds_8,
    },
    centre: { alignItems: 'center', justifyContent: 'center' },
    list: {
      flexGrow: 0,
      minWidth: 160,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.sds_16,
      height: 36,
      paddingHorizontal: spacing.sds_12,
    },
  });
