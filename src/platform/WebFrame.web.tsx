/** A page of the app's own host would reach the app's data, unless it counts as a stranger. */
const rightsOf = (address: string) =>
  new URL(address).origin === location.origin
    ? 'allow-scripts'
    : 'allow-scripts allow-same-origin allow-popups allow-presentation';

export const WebFrame = ({ address }: { address: string }) =>
  URL.canParse(address) && (
    <iframe
      title={new URL(address).hostname}
      src={address}
      sandbox={rightsOf(address)}
      allowFullScreen
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  );
