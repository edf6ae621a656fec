/**
 * Every visitor loads React before anything else, and a good part of it is for what this website never does. The functions
 * named here are emptied; the packer then drops all that only they used. Each would answer the same here in full: "nothing".
 */
const CLIENT = /react-dom-client\.production\.js$/;

/** Taking over a page that React drew on a server: ours is drawn anew beside it. */
const TAKING_OVER = `
  accumulateOrCreateContinuousQueuedReplayableEvent attemptContinuousHydration attemptExplicitHydrationTarget
  attemptHydrationAtCurrentPriority attemptReplayContinuousQueuedEvent attemptReplayContinuousQueuedEventInMap
  canHydrateHydrationBoundary canHydrateInstance canHydrateTextInstance clearHydrationBoundary clearIfContinuousEvent
  commitActivityHydrationCallbacks commitSuspenseHydrationCallbacks getNextHydratable
  getNextHydratableInstanceAfterHydrationBoundary getParentHydrationBoundary hideOrUnhideDehydratedBoundary
  isSuspenseInstanceFallback isSuspenseInstancePending markRetryLaneIfNotHydrated popHydrationState popToNextHostParent
  prepareToHydrateHostInstance queueHydrationError queueIfContinuousEvent registerSuspenseInstanceRetry
  replayUnblockedEvents restoreSuspendedTreeContext retryActivityComponentWithoutHydrating
  retryDehydratedSuspenseBoundary retryIfBlockedOn retrySuspenseComponentWithoutHydrating scheduleCallbackIfUnblocked
  throwOnHydrationMismatch upgradeHydrationErrorsToRecoverable
`;
/** Stylesheets and scripts as pieces of a page. */
const RESOURCES = `
  acquireResource adoptPreloadPropsForScript adoptPreloadPropsForStylesheet getHydratableHoistableCache getResource
  getScriptKey getScriptSelectorFromKey getStyleKey getStylesheetSelectorFromKey insertStylesheet
  insertStylesheetIntoRoot insertSuspendedStylesheets isHostHoistableType mountHoistable preconnect preconnectAs
  prefetchDNS preinitModuleScript preinitScript preinitStyle preload preloadModule preloadResource preloadStylesheet
  stylesheetPropsFromRawProps suspendResource
`;
/** Forms that call a function. */
const FORMS = 'coerceFormActionProp createFormDataWithSubmitter extractEvents$1';

const unused = new Set(`${TAKING_OVER} ${RESOURCES} ${FORMS}`.trim().split(/\s+/));

module.exports = ({ types: t }) => ({
  name: 'leave-out',
  visitor: {
    Program(program, { filename }) {
      if (!CLIENT.test(filename)) return;
      const missing = new Set(unused);
      program.traverse({
        FunctionDeclaration({ node }) {
          if (missing.delete(node.id.name)) node.body = t.blockStatement([t.returnStatement(t.nullLiteral())]);
        },
        AssignmentExpression(path) {
          if (path.get('left').matchesPattern('exports.hydrateRoot')) path.remove();
        },
      });
      const isHydrating = program.scope.getBinding('isHydrating');
      if (missing.size || !isHydrating)
        throw new Error(`React has changed. scripts/leaveOut.js looks for ${[...missing, 'isHydrating'].join(', ')}.`);
      // As a function: told a plain "false", the bundler throws branches away with the variables that others use.
      const never = program.scope.generateUidIdentifier('never');
      for (const place of isHydrating.referencePaths) place.replaceWith(t.callExpression(never, []));
      const answer = t.returnStatement(t.booleanLiteral(false));
      program.pushContainer('body', t.functionDeclaration(never, [], t.blockStatement([answer])));
    },
  },
});
