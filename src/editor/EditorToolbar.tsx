import { Icon, type IconName, type Theme, useStyledTheme } from 'design-system';
import { buttonRole } from 'design-system/foundation';
import type { RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type PlainTextKey, t } from '#/texts/t';
import type { FormatName, Formats, FormatValue } from './page/messages';

/** Puts a format on what is selected, or on what is typed next; false takes it away. */
export interface FormattedEditor {
  format(name: FormatName, value: FormatValue): void;
}

interface EditorTool {
  labelKey: PlainTextKey;
  icon: IconName;
  format: FormatName;
  value: FormatValue;
  /** Holds on every line that says nothing else. */
  isDefault?: boolean;
}

const TEXT_TOOLS: EditorTool[] = [
  { labelKey: 'access.editorTools.bold', icon: 'Boldtype', format: 'bold', value: true },
  { labelKey: 'access.editorTools.italic', icon: 'Italic', format: 'italic', value: true },
  { labelKey: 'access.editorTools.list', icon: 'Bulletedlist', format: 'list', value: 'bullet' },
  { labelKey: 'access.editorTools.code', icon: 'Code', format: 'code-block', value: true },
];

const LINE_TOOLS: EditorTool[] = [
  {
    labelKey: 'access.editorTools.rightToLeft',
    icon: 'TextdirectionRTL1',
    format: 'direction',
    value: 'rtl',
    isDefault: true,
  },
  {
    labelKey: 'access.editorTools.alignRight',
    icon: 'Alignright',
    format: 'align',
    value: 'right',
    isDefault: true,
  },
  {
    labelKey: 'access.editorTools.alignLeft',
    icon: 'Alignleftdecrease',
    format: 'align',
    value: 'left',
  },
];

interface EditorToolbarProps {
  editorRef: RefObject<FormattedEditor | null>;
  /** What is in effect at the cursor. */
  formats: Formats;
}

export function EditorToolbar(props: EditorToolbarProps) {
  const styles = useStyledTheme(createEditorToolbarStyles);
  return (
    <View role="toolbar" style={styles.bar}>
      <ToolGroup tools={TEXT_TOOLS} {...props} />
      <View style={styles.divider} />
      <ToolGroup tools={LINE_TOOLS} {...props} />
    </View>
  );
}

function ToolGroup({ tools, editorRef, formats }: EditorToolbarProps & { tools: EditorTool[] }) {
  const styles = useStyledTheme(createEditorToolbarStyles);

  function press({ format, value }: EditorTool, isSelected: boolean) {
    const editor = editorRef.current;
    editor?.format(format, isSelected ? false : value);
    if (format !== 'code-block') return;
    // Code runs from the left, whatever its line did before.
    editor?.format('align', false);
    editor?.format('direction', false);
  }

  return (
    <View style={styles.group}>
      {tools.map((tool) => {
        const { labelKey, icon, format, value, isDefault } = tool;
        const isSelected = formats[format] === value || (!!isDefault && !formats[format]);
        return (
          <Pressable
            key={icon}
            {...buttonRole(isSelected)}
            aria-label={t(labelKey)}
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
