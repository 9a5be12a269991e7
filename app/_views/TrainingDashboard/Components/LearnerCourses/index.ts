export { LearnerCourses } from './LearnerCourses';
