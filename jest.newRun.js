const { forgetReplies } = require('#/core/requests/replies');

// Replies live as long as the app: each test begins with none.
beforeEach(() => forgetReplies());
