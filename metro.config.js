const { getSentryExpoConfig } = require('@sentry/react-native/metro')

// The crash reporter's screen recorder and feedback form are never used, and weigh as much as a screen.
module.exports = getSentryExpoConfig(__dirname, { includeWebReplay: false, includeWebFeedback: false })
