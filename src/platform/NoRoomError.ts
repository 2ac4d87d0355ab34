export class NoRoomError extends Error {
  override message = 'The phone has no room';
}
