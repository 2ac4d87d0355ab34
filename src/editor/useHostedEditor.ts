import { useTheme } from 'design-system';
import { useEffect, useRef, useState } from 'react';
import type { HtmlFrameHandle, PageMessageEvent } from '#/platform/HtmlFrame';
import { postpone } from './clean-up/postpone';
import type { FormattedEditor } from './EditorToolbar';
import type { EditorCommand, EditorContent, EditorEvent, Formats } from './page/messages';

interface HostedEditorOptions {
  placeholder: string;
  defaultValue: string;
  isLocked: boolean;
  onContentChange: (content: EditorContent) => void;
  onLeave?: () => void;
}

/** Talks with the editor's page. What is written in it goes there as data, never as part of its source. */
export function useHostedEditor({
  placeholder,
  defaultValue,
  isLocked,
  onContentChange,
  onLeave,
}: HostedEditorOptions) {
  const { bg, text, icon } = useTheme().color;
  const frame = useRef<HtmlFrameHandle>(null);
  const [formats, setFormats] = useState<Formats>({});
  /** The page may be loaded again under way, and then goes on from here. */
  const latestHtml = useRef(defaultValue);

  const send = (command: EditorCommand) => frame.current?.post(JSON.stringify(command));
  const editorRef = useRef<FormattedEditor>({
    format(name, value) {
      frame.current?.focus();
      send({ kind: 'format', name, value });
    },
  });

  useEffect(() => send({ kind: 'lock', isLocked }), [isLocked]);

  function handleMessage({ nativeEvent }: PageMessageEvent) {
    const event: EditorEvent = JSON.parse(nativeEvent.data);
    if (event.kind === 'ready') {
      const colors = {
        background: bg.primary,
        text: text.primary,
        placeholder: text.placeholder,
        accent: icon.brand,
      };
      send({ kind: 'start', html: latestHtml.current, placeholder, colors });
      send({ kind: 'lock', isLocked });
      postpone(() => {
        send({ kind: 'default', name: 'direction', value: 'rtl' });
        postpone(() => send({ kind: 'default', name: 'align', value: 'right' }));
      });
    } else if (event.kind === 'formats') {
      setFormats(event.formats);
    } else if (event.kind === 'leave') {
      onLeave?.();
    } else {
      latestHtml.current = event.content.html;
      onContentChange(event.content);
    }
  }

  return { frame, editorRef, formats, handleMessage };
}
