/*
 * Shows the editor's formatting buttons and keeps none of their state. What is in effect comes in
 * as `formats`, and a press goes out through `editorRef`; a button lights up only once new
 * `formats` arrive. Both groups of buttons are drawn from tables by the same component.
 */
import { Icon, type IconName, type Theme, useStyledTheme } from 'design-system';
import { buttonRole } from 'design-system/foundation';
import type { RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { keepFocus } from '#/platform/keepFocus';
import { t } from '#/texts/t';
import type { FormatName, Formats, FormatValue } from './page/messages';

/** Puts a format on what is selected, or on what is typed next; false takes it away. */
export interface FormattedEditor {
  format(name: FormatName, value: FormatValue): void;
}

/**
 * One button: it puts `value` on `format`, and counts as selected when that value is in effect.
 * `name` also picks the spoken label, so a new tool needs a text under `access.editorTools`.
 */
interface EditorTool {
  name: 'bold' | 'italic' | 'list' | 'code' | 'rightToLeft' | 'alignRight' | 'alignLeft';
  icon: IconName;
  format: FormatName;
  value: FormatValue;
}

const TEXT_TOOLS: EditorTool[] = [
  { name: 'bold', icon: 'Boldtype', format: 'bold', value: true },
  { name: 'italic', icon: 'Italic', format: 'italic', value: true },
  { name: 'list', icon: 'Bulletedlist', format: 'list', value: 'bullet' },
  { name: 'code', icon: 'Code', format: 'code-block', value: true },
];
/**
 * The two alignments share one format, so at most one of them is selected at a time.
 */
const LINE_TOOLS: EditorTool[] = [
  { name: 'rightToLeft', icon: 'TextdirectionRTL1', format: 'direction', value: 'rtl' },
  { name: 'alignRight', icon: 'Alignright', format: 'align', value: 'right' },
  { name: 'alignLeft', icon: 'Alignleftdecrease', format: 'align', value: 'left' },
];

/** Of a line that says nothing else. */
const DEFAULTS: Formats = { direction: 'rtl', align: 'right' };

interface EditorToolbarProps {
  editorRef: RefObject<FormattedEditor | null>;
  /** What is in effect at the cursor. */
  formats: Formats;
}

export function EditorToolbar(props: EditorToolbarProps) {
  const styles = useStyledTheme(createEditorToolbarStyles);
  return (
    <View role="toolbar" {...keepFocus} style={styles.bar}>
      <ToolGroup tools={TEXT_TOOLS} {...props} />
      <View style={styles.divider} />
      <ToolGroup tools={LINE_TOOLS} {...props} />
    </View>
  );
}

function ToolGroup({ tools, editorRef, formats }: EditorToolbarProps & { tools: EditorTool[] }) {
  const styles = useStyledTheme(createEditorToolbarStyles);

  // A selected tool is switched off with false, any other sets its value. With bold in effect, a
  // press sends `format('bold', false)`. Without a mounted editor nothing happens.
  function press({ format, value }: EditorTool, isSelected: boolean) {
    const editor = editorRef.current;
    editor?.format(format, isSelected ? false : value);
    if (format !== 'code-block') return;
    // Code runs from the left, whatever its line did before.
    editor?.format('align', false);
    // Both resets come after the code format itself, and run when code is switched off as well as
    // on.
    editor?.format('direction', false);
  }

  return (
    <View style={styles.group}>
      {tools.map((tool) => {
        const { name, icon, format, value } = tool;
        // An empty or false format falls back to the default. With no `align` at the cursor,
        // "right" is compared, so the right button is lit and the left one is not. Text formats
        // have no default and stay unlit. A list lights its button only if it is a "bullet" one.
        const isSelected = (formats[format] || DEFAULTS[format]) === value;
        return (
          <Pressable
            key={name}
            {...buttonRole(isSelected)}
            aria-label={t(`access.editorTools.${name}`)}
            hitSlop={6}
            onPress={() => press(tool, isSelected)}
            style={[styles.tool, isSelected && styles.selected]}
          >
            <Icon name={icon} size={17} color={isSelected ? 'onInverse' : 'tertiary'} />
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Rows are reversed, so the first tool of each table stands at the right end of its group, and the
 * text tools stand to the right of the line tools.
 */
const createEditorToolbarStyles = ({ border, color, radius, size, spacing }: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      height: size.sds_44,
      marginTop: spacing.sds_12,
      marginHorizontal: spacing.sds_16,
      borderWidth: border.border_size_1,
      borderColor: color.border.divider,
      borderRadius: radius.rounded8,
      backgroundColor: color.canvas.primary,
    },
    group: { flex: 1, flexDirection: 'row-reverse', justifyContent: 'space-evenly' },
    divider: {
      width: border.border_size_1,
      height: size.sds_20,
      backgroundColor: color.border.default,
    },
    tool: {
      alignItems: 'center',
      justifyContent: 'center',
      width: size.sds_32,
      height: size.sds_32,
      borderRadius: radius.rounded4,
    },
    selected: { backgroundColor: color.bg.inverseTertiary },
  });
