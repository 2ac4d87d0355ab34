/** A message arrives as an event: `dispatchEvent(new CustomEvent('sms', { detail: 'کد: 12345' }))`. */
export function readMessages(onMessage: (text: string) => void): () => void {
  const handleSms = (event: Event) => onMessage(String((event as CustomEvent).detail));
  window.addEventListener('sms', handleSms);
  return () => window.removeEventListener('sms', handleSms);
}
